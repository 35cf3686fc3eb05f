namespace Skyline.Utilities.Tasks;

/// <summary>Turns a token into a task that ends in no other way than by its cancellation.</summary>
public sealed class CancellationTokenTaskSource<T> : IDisposable
{
    private readonly CancellationTokenRegistration _registration;

    public CancellationTokenTaskSource(CancellationToken cancellationToken)
    {
        var source = new TaskCompletionSource<T>();
        _registration = cancellationToken.Register(() => source.TrySetCanceled(cancellationToken));
        Task = source.Task;
    }

    public Task<T> Task { get; }

    public void Dispose() => _registration.Dispose();
}
