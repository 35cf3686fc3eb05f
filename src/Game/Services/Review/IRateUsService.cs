namespace Skyline.Services.Review;

/// <summary>Decides when the player is asked for a review.</summary>
public interface IRateUsService
{
    bool NeedShowRateUs { get; }

    /// <summary>Whether an advertisement may follow the same mission.</summary>
    bool DoNotBlockAds { get; }

    void TryShowRateUs();
}
