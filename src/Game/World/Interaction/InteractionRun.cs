using Skyline.Engine.Core;

namespace Skyline.World.Interaction;

/// <summary>Plays a list of steps in order; a new run cancels the one before.</summary>
internal sealed class InteractionRun : IDisposable
{
    private CancellationTokenSource? _cancellation;

    /// <summary>Ends quietly when cancelled. Steps that ignore the token still run until one waits on it or the pass ends.</summary>
    public async Task PlayActions(IReadOnlyList<IInteractionAction> actions, bool loop)
    {
        Cancel();
        _cancellation = new CancellationTokenSource();
        var token = _cancellation.Token;
        try
        {
            do
            {
                foreach (var action in actions)
                {
                    await action.Invoke(token);
                }

                if (loop && actions.Count > 0)
                {
                    // Steps that never wait would otherwise freeze the frame.
                    await Runtime.Current.Tasks.NextFrame(token);
                }
            }
            while (loop && actions.Count > 0);
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            // Being cancelled is how a loop ends.
        }
    }

    public void Cancel()
    {
        using var running = _cancellation;
        _cancellation = null;
        running?.Cancel();
    }

    public void Dispose() => Cancel();
}
