namespace Skyline.Services.Review;

/// <summary>For stores without in-game reviews: a request is never answered.</summary>
public sealed class OtherStoreReviewService : IReviewService
{
    public void Request(Action<bool>? requestResult = null)
    {
    }
}
