const columns: Record<string, 0 | 1 | undefined> = { es: 0, fr: 1 };

/** What the seeds say in English, with "#" for each number. What the app looks up by its English name isn't here. */
const translations = new Map<string, [spanish: string, french: string]>(
  Object.entries({
    // Stores
    'Shop our top brands': ['Nuestras mejores marcas', 'Nos grandes marques'],
    '#% off': ['#% de descuento', '# % de rabais'],
    '$# off': ['$# de descuento', '# $ de rabais'],
    '$# off $#': ['-$# desde $#', '-# $ dès # $'],
    '#% off audio': ['#% en audio', 'Audio à -# %'],
    '#% off mats': ['#% en tapetes', 'Tapis à -# %'],
    '#% off styling': ['#% en peinados', 'Coiffure à -# %'],
    '#% off teas': ['#% en tés', 'Thés à -# %'],
    '#% off toys': ['#% en juguetes', 'Jouets à -# %'],
    '#% back with Vorpla': ['#% de vuelta con Vorpla', '# % de remise avec Vorpla'],
    '$# off with Vorpla': ['$# menos con Vorpla', '# $ de rabais avec Vorpla'],
    '# pairs for $#': ['# pares por $#', '# paires à # $'],
    '#th night free': ['#.ª noche gratis', '#e nuit offerte'],
    'Free delivery': ['Envío gratis', 'Livraison gratuite'],
    'Free engraving': ['Grabado gratis', 'Gravure gratuite'],
    'Free gift wrap': ['Envoltura gratis', 'Emballage offert'],
    'Free travel size': ['Tamaño de viaje gratis', 'Format voyage offert'],
    'Pay with Vorpla and the credit is yours once your order has shipped.': [
      'Paga con Vorpla y el crédito será tuyo cuando se envíe tu pedido.',
      'Payez avec Vorpla : le crédit est à vous dès l’expédition de votre commande.',
    ],
    'Enter the code at the store’s checkout. One code for each order. It doesn’t apply to gift cards or earlier purchases, and can’t be combined with other offers.':
      [
        'Ingresa el código al pagar en la tienda. Un código por pedido. No se aplica a tarjetas de regalo ni a compras anteriores, y no se combina con otras ofertas.',
        'Entrez le code au moment de payer au magasin. Un code par commande. Il ne s’applique ni aux cartes-cadeaux ni aux achats antérieurs, et ne se combine pas à d’autres offres.',
      ],
    '<p>Cashback is paid on the price without taxes, delivery and gift cards. Returned items earn none.</p>':
      [
        '<p>El cash back se calcula sobre el precio sin impuestos, envío ni tarjetas de regalo. Lo que devuelvas no cuenta.</p>',
        '<p>La remise est calculée sur le prix, sans les taxes, la livraison ni les cartes-cadeaux. Les articles retournés ne comptent pas.</p>',
      ],
    // A product's tile shows ten letters of it.
    'Last call': ['Se acaba', 'À saisir'],
    // Gift cards
    'Good for anything at the store, up to its value.': [
      'Sirve para todo lo que vende la tienda, hasta agotar su valor.',
      'Valable sur tout au magasin, jusqu’à épuisement de sa valeur.',
    ],
    'Show the barcode at the register, or enter the number and PIN at checkout.': [
      'Muestra el código de barras en la caja, o ingresa el número y el PIN al pagar en línea.',
      'Montrez le code-barres à la caisse, ou entrez le numéro et le NIP au moment de payer en ligne.',
    ],
    'Good at this store only. It doesn’t expire, and can’t be returned or exchanged for cash except where the law says so.':
      [
        'Válida solo en esta tienda. No vence, y no se puede devolver ni cambiar por dinero, salvo donde la ley lo exija.',
        'Valable dans ce magasin seulement. Elle n’expire pas, et ne peut être ni retournée ni échangée contre de l’argent, sauf si la loi l’exige.',
      ],
    // Orders and the balance
    'Returned item': ['Artículo devuelto', 'Article retourné'],
    'Sent to collections': ['Enviado a cobranza', 'Envoyé en recouvrement'],
    'Vorpla balance': ['Saldo Vorpla', 'Solde Vorpla'],
    'Order payment': ['Pago de un pedido', 'Paiement d’une commande'],
    'Debit Card •••• #': ['Tarjeta de débito •••• #', 'Carte de débit •••• #'],
    // The programme of stores that take the card
    'Vorpla in stores': ['Vorpla en tiendas', 'Vorpla en magasin'],
    'Pick your things': ['Elige lo que quieras', 'Choisissez vos articles'],
    'Anything in the store counts.': [
      'Vale todo lo que vende la tienda.',
      'Tout ce que vend le magasin est admissible.',
    ],
    'Show your card': ['Muestra tu tarjeta', 'Présentez votre carte'],
    'Hold your phone to the reader.': [
      'Acerca tu teléfono al lector.',
      'Approchez votre téléphone du lecteur.',
    ],
    'The first payment is due today.': ['El primer pago es hoy.', 'Le premier versement est dû aujourd’hui.'],
    // Plans
    '$#/month': ['$#/mes', '# $/mois'],
    '$#/year': ['$#/año', '# $/an'],
    '# days free': ['# días gratis', '# jours gratuits'],
    'One extra free reschedule on every order': [
      'Un cambio de fecha gratis más en cada pedido',
      'Un report gratuit de plus par commande',
    ],
    'Exclusive deals and discounts': ['Ofertas y descuentos exclusivos', 'Offres et rabais exclusifs'],
    'Priority support': ['Atención prioritaria', 'Soutien prioritaire'],
    'Pay later at hundreds of top brands': [
      'Paga después en cientos de grandes marcas',
      'Payez plus tard chez des centaines de grandes marques',
    ],
    'Pay later almost anywhere': ['Paga después casi en cualquier lugar', 'Payez plus tard presque partout'],
    'No service fees': ['Sin cargos por servicio', 'Aucuns frais de service'],
    'Pay later at Orbix stores': [
      'Paga después en las tiendas Orbix',
      'Payez plus tard dans les magasins Orbix',
    ],
    'It costs too much': ['Cuesta demasiado', 'C’est trop cher'],
    'I don’t use it enough': ['No lo uso lo suficiente', 'Je ne m’en sers pas assez'],
    'My stores aren’t included': ['Mis tiendas no están incluidas', 'Mes magasins n’en font pas partie'],
    'I only needed it for one purchase': [
      'Solo lo necesitaba para una compra',
      'Je n’en avais besoin que pour un achat',
    ],
    'Something else': ['Otro motivo', 'Autre raison'],
    'Stay # days, get $#': ['Quédate # días y recibe $#', 'Restez # jours, recevez # $'],
    'Keep your plan for # days and we’ll add $# in Vorpla Spend.': [
      'Mantén tu plan # días y te damos $# en Vorpla Spend.',
      'Gardez votre forfait # jours et nous ajouterons # $ à votre Vorpla Spend.',
    ],
    '# days\nreached': ['# días\ncumplidos', '# jours\natteints'],
    '# days\nneeded': ['# días\nnecesarios', '# jours\nrequis'],
    // Rewards
    'Autumn at Northfold': ['Otoño en Northfold', 'L’automne chez Northfold'],
    'Thanks for being a member': ['Gracias por ser miembro', 'Merci d’être membre'],
    'Weekend away': ['Fin de semana', 'Escapade'],
    'Two nights by the lake, and I almost deleted the email!': [
      'Dos noches junto al lago, ¡y casi borro el correo!',
      'Deux nuits au bord du lac, et j’ai failli supprimer le courriel!',
    ],
    'I never win anything. Now I do.': [
      'Nunca gano nada. Ahora sí.',
      'Je ne gagne jamais rien. Sauf cette fois.',
    ],
    // Notices
    'This week’s top brands': ['Las mejores marcas de la semana', 'Les grandes marques de la semaine'],
    'Pay in # at the stores that shoppers love most.': [
      'Paga en # en las tiendas favoritas de todos.',
      'Payez en # versements dans les magasins préférés de tous.',
    ],
    // Games
    'Turn a quiet bay into a busy port, one pier at a time.': [
      'Convierte una bahía tranquila en un gran puerto, muelle a muelle.',
      'Transformez une baie paisible en port animé, un quai à la fois.',
    ],
    'Match tiles at your own pace.': ['Combina fichas a tu ritmo.', 'Associez les tuiles à votre rythme.'],
    'Small puzzles that grow with you.': [
      'Pequeños rompecabezas que crecen contigo.',
      'De petits casse-têtes qui évoluent avec vous.',
    ],
    'Find the words that hide in a handful of letters.': [
      'Encuentra las palabras escondidas en unas pocas letras.',
      'Trouvez les mots cachés dans une poignée de lettres.',
    ],
    'Grow a garden by matching what belongs together.': [
      'Haz crecer un jardín uniendo lo que va junto.',
      'Faites pousser un jardin en réunissant ce qui va ensemble.',
    ],
    'The harvest is over.': ['La cosecha terminó.', 'La récolte est terminée.'],
    'Complete Level #': ['Completa el nivel #', 'Terminez le niveau #'],
    'Complete Puzzle #': ['Completa el rompecabezas #', 'Terminez le casse-tête #'],
    'Complete Word #': ['Completa la palabra #', 'Terminez le mot #'],
    'Complete Tutorial': ['Completa el tutorial', 'Terminez le tutoriel'],
    'Daily Challenge': ['Reto del día', 'Défi du jour'],
    'Daily Login': ['Entrada del día', 'Connexion du jour'],
    'Daily Word': ['Palabra del día', 'Mot du jour'],
    'Invite a friend': ['Invita a un amigo', 'Invitez un ami'],
    'Log in three days in a row': ['Entra tres días seguidos', 'Connectez-vous trois jours de suite'],
    'Play # hour': ['Juega # hora', 'Jouez # heure'],
    'Play # hours': ['Juega # horas', 'Jouez # heures'],
    'Play # minutes': ['Juega # minutos', 'Jouez # minutes'],
    'Rate Game': ['Califica el juego', 'Évaluez le jeu'],
    'Share Achievement': ['Comparte tu logro', 'Partagez votre exploit'],
    'Share Game': ['Comparte el juego', 'Partagez le jeu'],
    'Share Score': ['Comparte tu puntaje', 'Partagez votre pointage'],
    'Questions about games and rewards': [
      'Preguntas sobre juegos y recompensas',
      'Questions sur les jeux et les récompenses',
    ],
    'When do I get my reward?': ['¿Cuándo recibo mi recompensa?', 'Quand vais-je recevoir ma récompense?'],
    'Usually within minutes of finishing a task, at the latest after a day.': [
      'Normalmente a los pocos minutos de terminar una tarea; a más tardar, al día siguiente.',
      'En général quelques minutes après avoir terminé une tâche, au plus tard après une journée.',
    ],
    'Why is a reward missing?': ['¿Por qué falta una recompensa?', 'Pourquoi une récompense manque-t-elle?'],
    'Only players who are new to a game earn rewards, and only while the offer lasts. Open the game from the app, so that it counts.':
      [
        'Solo ganan quienes juegan por primera vez, y mientras dure la oferta. Abre el juego desde la app para que cuente.',
        'Seuls les nouveaux joueurs gagnent des récompenses, et seulement pendant l’offre. Ouvrez le jeu depuis l’appli pour qu’il compte.',
      ],
    'Do I have to buy anything?': ['¿Tengo que comprar algo?', 'Dois-je acheter quelque chose?'],
    'No. Some tasks are faster with a purchase, but none needs one.': [
      'No. Algunas tareas van más rápido con una compra, pero ninguna la exige.',
      'Non. Certaines tâches vont plus vite avec un achat, mais aucune n’en exige.',
    ],
    // Ways to pay
    'How it works': ['Cómo funciona', 'Comment ça marche'],
    'A quarter today, the rest every two weeks, without interest.': [
      'Una cuarta parte hoy y el resto cada dos semanas, sin intereses.',
      'Un quart aujourd’hui, le reste toutes les deux semaines, sans intérêt.',
    ],
    'All at once': ['Todo en un solo pago', 'Tout d’un coup'],
    'Pay the whole amount today and keep the benefits.': [
      'Paga todo hoy y conserva los beneficios.',
      'Payez le montant entier aujourd’hui et gardez les avantages.',
    ],
    'You still get': ['Aún recibes', 'Vous profitez toujours'],
    'Credit back at many stores': [
      'Crédito de vuelta en muchas tiendas',
      'De crédits dans bien des magasins',
    ],
    'One place for your receipts': ['Un solo lugar para tus recibos', 'D’un seul endroit pour vos reçus'],
    'Pay the first quarter today.': [
      'Paga hoy la primera cuarta parte.',
      'Payez le premier quart aujourd’hui.',
    ],
    'Pay the rest every two weeks.': [
      'Paga el resto cada dos semanas.',
      'Payez le reste toutes les deux semaines.',
    ],
    'Done after six weeks, without interest.': [
      'Terminas en seis semanas, sin intereses.',
      'C’est fini en six semaines, sans intérêt.',
    ],
  }),
);

const NUMBER = /\d+(?:[.,]\d+)*/g;

export function translated(text: string, locale: string): string {
  const column = columns[locale.slice(0, 2)];
  const found = column !== undefined && translations.get(text.replace(NUMBER, '#'))?.[column];
  if (!found) return text;
  const numbers = text.match(NUMBER) ?? [];
  return found.replace(/#/g, () => (column ? numbers.shift()!.replace('.', ',') : numbers.shift()!));
}

/** An answer as JSON, with the seeds' texts in the caller's language. */
export function jsonIn(locale: string, data: unknown): string {
  const translate = (_key: string, value: unknown) =>
    typeof value === 'string' ? translated(value, locale) : value;
  return JSON.stringify(data, locale.startsWith('en') ? undefined : translate);
}
