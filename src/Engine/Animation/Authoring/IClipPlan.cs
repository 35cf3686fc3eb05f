namespace Skyline.Engine.Animation.Authoring;

/// <summary>A clip as it was written down, before it is recorded.</summary>
public interface IClipPlan
{
    string Name { get; }

    Clip Record();
}
