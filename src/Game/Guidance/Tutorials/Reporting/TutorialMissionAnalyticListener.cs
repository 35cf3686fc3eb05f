using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Encounters;
using Skyline.Presentation.Input;
using Skyline.Services.Reporting;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Signals;

namespace Skyline.Guidance.Tutorials.Reporting;

/// <summary>Reports how the swing lesson went, then follows the player to the first battle.</summary>
public sealed class TutorialMissionAnalyticListener(
    ISignalObservable signals,
    IPlayerProvider playerProvider,
    IInputManager inputManager,
    ICampaignLevelProvider campaignLevelProvider,
    IEncounterMissionInfoProvider encounters,
    Runtime runtime) : IInitialize, IDisposable
{
    private const string WebSwingButtonAction = SkillFamilies.WebSwing;
    private const string WebSwingFamilyKey = SkillFamilies.WebSwing;

    private BlockingTutorialMissionState? _webSwingTutorialState;
    private JourneyToMissionState? _journeyToMission;
    private IUnit? _traveller;
    private IActiveSkill? _swing;

    private InputActionState Button => inputManager.States.GetActionState(WebSwingButtonAction);

    public void Initialize() => signals.Subscribe<WebSwingTutorialSignal>(HandleTutorialSignal);

    public void Dispose() => signals.Unsubscribe<WebSwingTutorialSignal>(HandleTutorialSignal);

    public void PlayerArriveToCampaignMissionBattle()
    {
        if (_journeyToMission is { } journey)
        {
            journey.Complete();
            DevLogs.Log($"Journey to the first battle: {string.Join(", ", journey.AnalyticArguments)}");
        }
    }

    private void HandleTutorialSignal(WebSwingTutorialSignal signal)
    {
        switch (signal.State)
        {
            case TutorialState.Start:
                StopListening();
                _webSwingTutorialState = new BlockingTutorialMissionState(campaignLevelProvider.CurrentLevel, runtime.Clock);
                Button.OnSetState += SetWebSwingButtonState;
                break;
            case TutorialState.ShowHold:
                _webSwingTutorialState?.StartHold();
                break;
            case TutorialState.CompleteHold:
                _webSwingTutorialState?.CompleteHold();
                break;
            case TutorialState.ShowRelease:
                _webSwingTutorialState?.StartRelease();
                break;
            case TutorialState.CompleteRelease:
                _webSwingTutorialState?.CompleteRelease();
                break;
            case TutorialState.Complete when _webSwingTutorialState is { } lesson:
                lesson.Complete();
                Analytics.SendAttributionEvent(AnalyticEvent.WebSwingBlockingTutorialCompleted, lesson.AnalyticArguments);
                _webSwingTutorialState = null;
                StartJourney();
                break;
        }
    }

    private void StartJourney()
    {
        _journeyToMission = new JourneyToMissionState(runtime.Clock);
        _traveller = playerProvider.Player!;
        _traveller.State.Attributes.OnAttributesChanged += PlayerSetAttributes;
        _swing = _traveller.CombatManager.ActiveSkills.AllSkills.FirstOrDefault(
            static skill => skill.Family == WebSwingFamilyKey);
        _swing?.SubscribeOnSetStatus(CountSwing);
    }

    private void StopListening()
    {
        Button.OnSetState -= SetWebSwingButtonState;
        _traveller?.State.Attributes.OnAttributesChanged -= PlayerSetAttributes;
        _swing?.UnSubscribeOnSetStatus(CountSwing);
        _traveller = null;
        _swing = null;
    }

    private void SetWebSwingButtonState(string action, ButtonState state, float duration)
    {
        _journeyToMission?.SetWebSwingButtonState(state);
        _webSwingTutorialState?.SetWebSwingButtonState(state);
    }

    private void CountSwing(SkillStatus status) => _journeyToMission!.WebSwingUsed += status == SkillStatus.Running ? 1 : 0;

    private void PlayerSetAttributes()
    {
        if (_traveller?.State is not { } state)
        {
            return;
        }

        var isOnWall = state.Attributes.Has(UnitAttributesUtility.WallRunning);
        _journeyToMission!.SetOnGround(state.IsOnGround);
        _journeyToMission.SetOnWall(isOnWall);
        _journeyToMission.SetInAir(!state.IsOnGround && !isOnWall);
        if (encounters.CurrentEncounterStatus is not > EncounterStatus.Active && state.Attributes.Has(UnitAttributesUtility.InBattle))
        {
            StopListening();
            PlayerArriveToCampaignMissionBattle();
        }
    }
}
