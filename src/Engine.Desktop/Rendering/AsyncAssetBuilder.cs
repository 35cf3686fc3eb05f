using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Generates meshes and textures in the background when they are first seen; they appear a moment later. In blocking mode the frame waits
/// for them.
/// </summary>
internal sealed class AsyncAssetBuilder(bool isWaitedFor)
{
    /// <summary>Few at a time, so that the first request finishes soon.</summary>
    private const int MaxConcurrent = 2;

    private readonly ConditionalWeakTable<object, Task> _pending = [];
    private int _busy;

    /// <summary>Whether the asset can be drawn without a stall; if not, its generation starts.</summary>
    public bool IsReady(MeshLods levels, Material material)
    {
        if (isWaitedFor)
        {
            return true;
        }

        var texture = material.Values.GetTexture(MaterialValues.MainTexture);
        // No short circuit, so that both are generated in parallel.
        var areMeshesReady = levels.IsGenerated || IsDone(levels);
        return (texture is null || texture.IsGenerated || IsDone(texture)) && areMeshesReady;
    }

    private bool IsDone(object thing)
    {
        if (!_pending.TryGetValue(thing, out var task))
        {
            if (_busy < MaxConcurrent)
            {
                Begin(thing);
            }

            return false;
        }

        // A failed background build is repeated on the main thread, which logs the error.
        return task.IsCompleted;
    }

    private void Begin(object thing)
    {
        Interlocked.Increment(ref _busy);
        var task = new Task(() => Make(thing));
        _pending.Add(thing, task);
        task.Start(TaskScheduler.Default);
    }

    private void Make(object thing)
    {
        try
        {
            if (thing is Texture texture)
            {
                texture.Generate();
            }
            else
            {
                _ = ((MeshLods)thing).Finest;
            }

            // A texture may have to be generated again.
            _pending.Remove(thing);
        }
        catch (Exception error)
        {
            Log.Error($"The making of {thing}", error);
        }
        finally
        {
            Interlocked.Decrement(ref _busy);
        }
    }
}
