namespace Skyline.Services.Review;

/// <summary>The reviews of the store that the game came from.</summary>
public interface IStoreReviews
{
    /// <summary>The answer is what launches the store's own form, or null where the store refuses.</summary>
    void RequestReviewFlow(Action<Action?> answer);
}
