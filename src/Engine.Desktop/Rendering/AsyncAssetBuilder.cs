using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Bodies are made when they are first seen, which takes longer than a frame: here they are made beside the running frames, and
/// show themselves a moment later. Where every frame has to be complete, it waits for them instead.
/// </summary>
internal sealed class AsyncAssetBuilder(bool isWaitedFor)
{
    /// <summary>Few at a time: what was asked for first is then soon there.</summary>
    private const int MostAtOnce = 2;

    private readonly ConditionalWeakTable<object, Task> _underway = [];
    private int _busy;

    /// <summary>Whether the thing can be drawn without a pause; if not, its making is begun.</summary>
    public bool IsReady(MeshLods levels, Material material)
    {
        if (isWaitedFor)
        {
            return true;
        }

        var picture = material.Values.GetTexture("Picture");
        // Both are asked for, so that they are made side by side.
        var areMeshesReady = levels.IsGenerated || IsDone(levels);
        return (picture is null || picture.IsGenerated || IsDone(picture)) && areMeshesReady;
    }

    private bool IsDone(object thing)
    {
        if (!_underway.TryGetValue(thing, out var task))
        {
            if (_busy < MostAtOnce)
            {
                Begin(thing);
            }

            return false;
        }

        // What could not be made beside the frames is left to the frame, which names the error.
        return task.IsCompleted;
    }

    private void Begin(object thing)
    {
        Interlocked.Increment(ref _busy);
        _underway.Add(thing, Task.Run(() => Make(thing)));
    }

    private void Make(object thing)
    {
        try
        {
            _ = thing switch
            {
                MeshLods levels => levels.Finest,
                Texture picture => picture.Pixels,
                _ => thing,
            };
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
