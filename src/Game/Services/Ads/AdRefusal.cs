namespace Skyline.Services.Ads;

/// <summary>Rejects ad requests.</summary>
internal static class AdRefusal
{
    /// <summary>Passes the reason to the failure callback and returns it.</summary>
    public static ShowAdResult Tell(this ShowAdResult reason, AdFailed? onFail)
    {
        onFail?.Invoke("", reason.ToString());
        return reason;
    }
}
