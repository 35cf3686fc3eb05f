using Skyline.Engine.Scenes;

namespace Skyline.Engine.Previews;

/// <summary>The root of a short live scene that a <see cref="VideoPlayer"/> shows in place of a video.</summary>
public abstract class PreviewScene : Component
{
    public required OffscreenCamera Camera { get; init; }

    /// <summary>Seconds that one run takes.</summary>
    public abstract float Length { get; }

    /// <summary>
    /// Called every frame of playback with the seconds since the run began; a smaller time than the last starts a new run.
    /// </summary>
    public abstract void Advance(float time);
}
