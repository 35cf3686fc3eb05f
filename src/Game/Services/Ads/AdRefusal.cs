namespace Skyline.Services.Ads;

/// <summary>Turns down a request for an advertisement.</summary>
internal static class AdRefusal
{
    /// <summary>Tells the requester this reason, and gives it back as the request's result.</summary>
    public static ShowAdResult Tell(this ShowAdResult reason, AdFailed? onFail)
    {
        onFail?.Invoke("", reason.ToString());
        return reason;
    }
}
