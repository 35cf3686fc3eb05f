using Skyline.Engine.Core;
using Skyline.Engine.Timeline;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Ends a closing cutscene, whose last picture stays, once the mission's results hide it.</summary>
/// <param name="end">When its last shot is over.</param>
internal sealed class LastPictureTrack(float end) : Track
{
    protected override void Evaluate(TimelineDirector director)
    {
        if (director.Time >= end && Runtime.Current.Ui.HidesWorld)
        {
            director.Duration = director.Time;
        }
    }
}
