using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Missions;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Content.Missions.Shared;

/// <summary>Acts once, when a condition on the mission's progress holds, such as the boss's health or a defence's time.</summary>
internal sealed class MissionTrigger(Func<MissionTrigger, bool> isReached, Action<MissionTrigger> act) : Component
{
    private SignalBus _signalBus = null!;
    private IMissionMessageConfigurations _messages = null!;
    private IMissionMessagePresenter _briefing = null!;
    private IActiveEnemyProvider _enemies = null!;
    private ICurrentMissionLoopProvider _missions = null!;
    private IUnit? _boss;
    private DefendObjectMissionPopupViewModel _defence = null!;

    /// <summary>The share of his health that the boss has left; 1 before he comes, and 0 once he is beaten.</summary>
    public float BossHealth { get; private set; } = 1f;

    /// <summary>The share of a defence's time that is over; 0 before it begins.</summary>
    public float Defended => _defence.DefendMissionActivated.Value ? _defence.TimeLeft.Value / _defence.Duration.Value : 0f;

    /// <summary>Whether the player is still reading what the mission is about.</summary>
    public bool IsBriefing => _briefing.IsShowing;

    public bool IsWon => _missions.CurrentMissionLoop is { State: MissionState.CompleteWithSuccess };

    [Inject]
    public void Construct(
        SignalBus signalBus, IMissionMessageConfigurations messages, IMissionMessagePresenter briefing, IActiveEnemyProvider enemies,
        ICurrentMissionLoopProvider missions, IWindowProvider windows)
    {
        _signalBus = signalBus;
        _messages = messages;
        _briefing = briefing;
        _enemies = enemies;
        _missions = missions;
        _defence = windows.GetPopup<DefendObjectMissionPopupViewModel>(asSingle: true);
    }

    public void Call(MessageId message) => _signalBus.CallOverRadio(_messages, message);

    protected override void OnFrame()
    {
        // Remembered, because a dead unit has no attributes that tell who the boss was.
        for (var i = 0; i < _enemies.AllEnemies.Count; i++)
        {
            var enemy = _enemies.AllEnemies[i];
            _boss = enemy.State.Attributes.Has(UnitAttributesUtility.Boss) ? enemy : _boss;
        }

        BossHealth = _boss is { IsExist: true } boss ? boss.Health.Normalize : BossHealth;

        if (isReached(this))
        {
            IsEnabled = false;
            act(this);
        }
    }
}
