using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Review;

/// <summary>Fallback for builds without a store: rejects every request.</summary>
public sealed class LocalStoreReviews : IStoreReviews
{
    public void RequestReviewFlow(Action<Action?> answer)
    {
        DevLogs.Log("There is no store to review the game in.");
        answer(null);
    }
}
