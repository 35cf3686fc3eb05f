namespace Skyline.Engine.Animation.Authoring;

/// <summary>Bakes each clip on first use and caches it.</summary>
public sealed class ClipLibrary
{
    private readonly Dictionary<string, SkeletalClip> _clips = [];

    public SkeletalClip this[IClipSource plan]
    {
        get
        {
            if (!_clips.TryGetValue(plan.Name, out var clip))
            {
                _clips[plan.Name] = clip = plan.Bake();
            }

            return clip;
        }
    }
}
