namespace Skyline.Engine.Animation.Authoring;

/// <summary>An authored clip that can be baked.</summary>
public interface IClipPlan
{
    string Name { get; }

    Clip Record();
}
