/*
 * Needs nothing beyond EventBanner: the date limit and the click on the picture.
 */
namespace Veltrane.Client;

public sealed class ZVCUIEventSubUISimple : EventBanner;
