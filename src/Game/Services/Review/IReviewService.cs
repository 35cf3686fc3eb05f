namespace Skyline.Services.Review;

/// <summary>Asks the player for a review in the store.</summary>
public interface IReviewService
{
    /// <summary>The callback hears whether the store is willing; without a network it hears nothing.</summary>
    void Request(Action<bool>? requestResult = null);
}
