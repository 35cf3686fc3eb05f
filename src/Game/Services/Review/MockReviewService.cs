using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Review;

/// <summary>For development builds: accepts every request without showing anything.</summary>
public sealed class MockReviewService : IReviewService
{
    public void Request(Action<bool>? requestResult = null)
    {
        DevLogs.Log("MockReviewService was called");
        requestResult?.Invoke(true);
    }
}
