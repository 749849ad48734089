/*
 * Runs the shared screen check for the group 'in the tabs'.
 */
import { testEveryScreen } from '@/testing/everyScreen';

testEveryScreen('in the tabs');
