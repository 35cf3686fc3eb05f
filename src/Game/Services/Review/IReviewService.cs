namespace Skyline.Services.Review;

/// <summary>Asks the player for a review in the store.</summary>
public interface IReviewService
{
    /// <summary>The callback receives whether the store accepted; it is not invoked when offline.</summary>
    void Request(Action<bool>? requestResult = null);
}
