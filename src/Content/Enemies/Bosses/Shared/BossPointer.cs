using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.States;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>Marks an enemy who is a boss from the fight's beginning to his end, in place of where his mission began.</summary>
internal sealed class BossPointer : Component
{
    /// <summary>Metres from which the hero is in his fight.</summary>
    private const float Reach = 25f;

    private SignalBus _signals = null!;
    private IPlayerProvider _playerProvider = null!;
    private ICurrentMissionInfoProvider _missions = null!;
    private IUnit _unit = null!;
    private bool _isMarked;

    [Inject]
    public void Construct(SignalBus signals, IPlayerProvider playerProvider, ICurrentMissionInfoProvider missions) =>
        (_signals, _playerProvider, _missions) = (signals, playerProvider, missions);

    /// <summary>The hero sense gives enemies the same, and so shows no second marker.</summary>
    private string Marker => Object.Name;

    protected override void OnCreated() => _unit = Object.Require<IUnit>();

    protected override void OnFrame() => Mark(UnitUtils.HasAttribute(_unit, UnitAttributesUtility.Boss)
        && !UnitUtils.HasAnyAttribute(_unit, UnitAttributesUtility.DeadAttributes)
        && (_isMarked || Begins()));

    protected override void OnDisabled() => Mark(false);

    private void Mark(bool fights)
    {
        if (fights && !_isMarked)
        {
            if (_missions.CurrentMissionInfo is { } mission)
            {
                _signals.Fire(new HideMissionIndicatorSignal(mission.MissionStartPoint.ToString()));
            }

            // An alert would end before him.
            _signals.Fire(new HideAlertSignal(Marker));
            _signals.Fire(new ShowInteractableObjectHighlightSignal(
                _unit.Animator.GetBone(HumanBone.Head) ?? Object, Marker, IndicatorType.BossFight));
        }
        else if (_isMarked && !fights)
        {
            _signals.Fire(new HideInteractableObjectHighlightSignal(Marker));
        }

        _isMarked = fights;
    }

    private bool Begins() => Object.Require<EnemyController>().EnableAI
        && _playerProvider.Player is { State.Control: UnitControl.Player, Body: var hero }
        && Vector3.Distance(hero.Position, Object.Position) < Reach;
}
