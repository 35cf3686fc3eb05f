namespace Skyline.Engine.Animation.Authoring;

/// <summary>An authored clip that can be baked.</summary>
public interface IClipSource
{
    string Name { get; }

    SkeletalClip Bake();
}
