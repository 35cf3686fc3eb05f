using Skyline.Services.Device;

namespace Skyline.Services.Review;

/// <inheritdoc cref="IReviewService"/>
public sealed class StoreReviewService(IStoreReviews store, INetwork network) : IReviewService
{
    public void Request(Action<bool>? requestResult = null)
    {
        if (network.IsReachable)
        {
            store.RequestReviewFlow(launch =>
            {
                requestResult?.Invoke(launch is not null);
                launch?.Invoke();
            });
        }
    }
}
