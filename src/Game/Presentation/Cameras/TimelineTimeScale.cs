using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;

namespace Skyline.Presentation.Cameras;

/// <summary>Lets an animated value set the speed of the timeline on its object.</summary>
public sealed class TimelineTimeScale : Component
{
    public float TimeScale
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    } = 1f;

    protected override void OnCreated() => Apply();

    private void Apply()
    {
        if (Object?.Get<TimelineDirector>() is { IsPlaying: true } director)
        {
            director.Speed = TimeScale;
        }
    }
}
