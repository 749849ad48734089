/** Which builds take a published script depends on their native side and settings, and not on the upload's number. */
module.exports = {
  sourceSkips: ['ExpoConfigVersions', 'PackageJsonAndroidAndIosScriptsIfNotContainRun'],
};
