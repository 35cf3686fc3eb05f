using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Ui.Hud;
using Skyline.Units;

namespace Skyline.Content.Missions.Shared;

/// <summary>Points to an enemy who has joined the fight out of the picture, until the player sees him.</summary>
internal sealed class ArrivalMarker : Component
{
    private SignalBus _signals = null!;
    private SceneObject _head = null!;
    private bool _isShown;

    private bool IsSeen => Runtime.Cameras.Output.Shows(_head.Position);

    [Inject]
    public void Construct(SignalBus signals) => _signals = signals;

    protected override void OnStarted()
    {
        var unit = Object.Require<IUnit>();
        _head = unit.Animator.GetBone(HumanBone.Head) ?? Object;
        if (!IsSeen)
        {
            _signals.Fire(new ShowAlertSignal(Object.Name, _head, unit));
            _isShown = true;
        }
    }

    protected override void OnAfterCameras()
    {
        if (!_isShown || IsSeen)
        {
            IsEnabled = false;
        }
    }

    protected override void OnDisabled()
    {
        if (_isShown)
        {
            _signals.Fire(new HideAlertSignal(Object.Name));
            _isShown = false;
        }
    }
}
