namespace Skyline.Services.Ads;

/// <summary>Hears why an advertisement was not shown; the id is empty where none was chosen.</summary>
public delegate void AdFailed(string adUnitId, string reason);
