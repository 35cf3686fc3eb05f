using System.Collections.Concurrent;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>Bakes each clip on first use, on any thread, and caches it.</summary>
public sealed class ClipLibrary
{
    private readonly ConcurrentDictionary<string, SkeletalClip> _clips = [];

    /// <summary>All that have been baked.</summary>
    public IEnumerable<SkeletalClip> Baked => _clips.Values;

    public SkeletalClip this[IClipSource plan] => _clips.GetOrAdd(plan.Name, static (_, plan) => plan.Bake(), plan);
}
