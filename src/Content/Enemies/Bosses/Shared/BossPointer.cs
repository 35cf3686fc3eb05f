using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>Marks an enemy who is a boss while he fights outside the picture, where his health bar can't show him.</summary>
internal sealed class BossPointer : Component
{
    /// <summary>Alerts expire, but he may stay away for longer.</summary>
    private const double SecondsToNextAlert = 1;

    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;
    private IUnit _unit = null!;
    private string _marker = "";
    private bool _isMissed;
    private double _nextAlert;

    [Inject]
    public void Construct(SignalBus signals, IPlayerProvider playerProvider) => (_signals, _playerProvider) = (signals, playerProvider);

    protected override void OnCreated() => (_unit, _marker) = (Object.Require<IUnit>(), $"Boss{Object.Id}");

    protected override void OnFrame() => Mark(UnitUtils.HasAttribute(_unit, UnitAttributesUtility.Boss)
        && !UnitUtils.HasAnyAttribute(_unit, UnitAttributesUtility.DeadAttributes)
        && _playerProvider.Player is { State.InBattle.Value: true }
        && !Runtime.Cameras.Output.Shows(Object.Position + Maths.Up));

    protected override void OnDisabled() => Mark(false);

    private void Mark(bool isMissed)
    {
        if (isMissed && Runtime.Clock.GameTime >= _nextAlert)
        {
            _nextAlert = Runtime.Clock.GameTime + SecondsToNextAlert;
            _signals.Fire(new ShowAlertSignal(_marker, _unit.Animator.GetBone(HumanBone.Head) ?? Object, _unit));
        }
        else if (_isMissed && !isMissed)
        {
            _nextAlert = 0;
            _signals.Fire(new HideAlertSignal(_marker));
        }

        _isMissed = isMissed;
    }
}
