using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Review;

/// <summary>Stands in where the game came from no store: every request is refused.</summary>
public sealed class LocalStoreReviews : IStoreReviews
{
    public void RequestReviewFlow(Action<Action?> answer)
    {
        DevLogs.Log("There is no store to review the game in.");
        answer(null);
    }
}
