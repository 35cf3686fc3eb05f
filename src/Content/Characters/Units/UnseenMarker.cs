using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Content.Characters.Units;

/// <summary>Points to an enemy out of the picture, from when it is enabled until the player sees him. A boss has a marker of his own.</summary>
internal sealed class UnseenMarker : Component
{
    /// <summary>An alert ends by itself; after that he may be pointed at anew.</summary>
    private const float Seconds = 10f;

    private SignalBus _signals = null!;
    private IUnit _unit = null!;
    private SceneObject? _head;
    private bool _isShown;
    private float _age;

    public bool IsSeen => Runtime.Cameras.Output.Shows(Head.Position);

    /// <summary>Not the one of the hero sense, which stays longer.</summary>
    private string Marker => $"{Object.Name} unseen";

    private SceneObject Head => _head ??= _unit.Animator.GetBone(HumanBone.Head) ?? Object;

    [Inject]
    public void Construct(SignalBus signals) => _signals = signals;

    protected override void OnCreated() => _unit = Object.Require<IUnit>();

    protected override void OnEnabled()
    {
        _age = 0f;
        if (!IsSeen && !UnitUtils.HasAttribute(_unit, UnitAttributesUtility.Boss))
        {
            _signals.Fire(new ShowAlertSignal(Marker, Head, _unit));
            _isShown = true;
        }
    }

    protected override void OnAfterCameras()
    {
        _age += Runtime.Clock.FrameTime;
        IsEnabled = !IsSeen && _age < Seconds;
    }

    protected override void OnDisabled()
    {
        if (_isShown)
        {
            _signals.Fire(new HideAlertSignal(Marker));
            _isShown = false;
        }
    }
}
