using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance.Tutorials;
using Skyline.Presentation.Input;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>
/// Lets a part of the HUD show through while the hero fights or is on his way. It is whole again once he has rested for a moment, for the
/// free pointer, and while a lesson points at something in it.
/// </summary>
internal sealed class ActionFade(ElementGroup group) : Component
{
    private const float OpacityInAction = 0.3f;
    private const float Seconds = 0.4f;

    /// <summary>Seconds after which a hero who stands still counts as resting.</summary>
    private const float RestTime = 0.5f;

    /// <summary>Metres a second.</summary>
    private const float LeastSpeed = 1f;

    private readonly List<TutorialTargetObjectView> _lessons = [];
    private IInputFocus _inputFocus = null!;
    private IPlayerProvider _players = null!;
    private float _rest = RestTime;

    private bool IsInAction =>
        _players.Player is { IsExist: true } hero && (hero.State.InBattle.Value || hero.Body.Velocity.LengthSquared() > LeastSpeed * LeastSpeed);

    [Inject]
    public void Construct(IInputFocus inputFocus, IPlayerProvider players)
    {
        _inputFocus = inputFocus;
        _players = players;
    }

    protected override void OnCreated() => Object.CollectInChildren(_lessons, includeInactive: true);

    protected override void OnLateFrame()
    {
        _rest = IsInAction ? 0f : _rest + Runtime.Clock.FrameTime;
        var isFaded = _rest < RestTime && _inputFocus.IsCaptured && !IsPointedOut();
        group.Opacity = Maths.MoveTowards(group.Opacity, isFaded ? OpacityInAction : 1f, Runtime.Clock.UnscaledFrameTime / Seconds);
    }

    private bool IsPointedOut()
    {
        foreach (var lesson in _lessons)
        {
            if (lesson.Animation is { IsPlaying: true })
            {
                return true;
            }
        }

        return false;
    }
}
