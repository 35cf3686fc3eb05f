namespace Skyline.Services.Ads;

/// <summary>Called when an ad could not be shown; the id is empty if no ad unit was chosen.</summary>
public delegate void AdFailed(string adUnitId, string reason);
