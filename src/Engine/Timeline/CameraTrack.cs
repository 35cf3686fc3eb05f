using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Timeline;

/// <summary>Cuts and moves the bound object's virtual camera from shot to shot, in the space of the director's object.</summary>
public sealed class CameraTrack : Track
{
    /// <summary>At least one, sorted by time.</summary>
    public List<CameraShot> Shots { get; init; } = [];

    protected internal override void Evaluate(TimelineDirector director)
    {
        if (Binding is not SceneObject camera)
        {
            return;
        }

        var index = Shots.Count - 1;
        while (index > 0 && Shots[index].Span.Start > director.Time)
        {
            index--;
        }

        var shot = Shots[index];
        var view = CameraView.Lerp(shot.From, shot.To, ((Easing)shot.Ease).Evaluate(shot.Span.ProgressAt(director.Time)));
        camera.Position = director.Object.ToWorld(view.Position);
        camera.LookAt(shot.AimsLike?.LookAt is { IsAlive: true } target ? target.Position : director.Object.ToWorld(view.Target));
        camera.Get<VirtualCamera>()?.FieldOfView = view.FieldOfView;
    }
}
