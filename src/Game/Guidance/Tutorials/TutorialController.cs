using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Tutorials.Actions;
using Skyline.Guidance.Tutorials.Conditions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Metagame.Features.Upgrades;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.Guidance.Tutorials;

/// <summary>Works out which step of the screens' tutorials is current, whenever something changes that a condition may ask about.</summary>
public sealed class TutorialController(
    ITutorialService tutorialService,
    IInventoryService inventory,
    IConfigProviderService configProvider,
    ICharacterUpgradeService characterUpgrades,
    Container container,
    IUINavigator navigator,
    IWindowModelsFactory windowModelsFactory,
    IHeroesSquadService squad,
    IViewCharacterSelectionProvider characterSelection,
    IViewGadgetSelectionProvider gadgetSelection,
    SignalBus signalBus) : INeedInitialize, IDisposable
{
    private readonly Dictionary<string, SceneObject> _tutorialObjects = [];
    private readonly List<Action> _unsubscribe = [];
    private MetaTutorialConfiguration.TutorialSequence? _currentTutorialSequence;
    private MetaTutorialConfiguration.TutorialStep? _currentTutorialStep;
    private bool _isRunning;

    /// <summary>Raised with the new step, or with null when none applies any more.</summary>
    public event Action<MetaTutorialConfiguration.TutorialStep?>? StepUpdate;

    /// <summary>What the current step asks the player to press.</summary>
    public TutorialTargetObjectTag HighlightedObject => _currentTutorialStep?.HighlightObject ?? TutorialTargetObjectTag.None;

    /// <summary>Set while a campaign mission is in progress.</summary>
    public bool IsFreePlayTutorialActive
    {
        get;
        set
        {
            field = value;
            if (value)
            {
                signalBus.Fire(new FreePlayTutorialEnabledSignal());
                Update();
            }
        }
    }

    public void Initialize()
    {
        UpdateOn<CharacterSkillObtainedSignal>();
        UpdateOn<GadgetSkillObtainedSignal>();
        UpdateOn<GadgetEquippedSignal>();
        UpdateOn<CharacterSkinSelectedSignal>();
        UpdateOn<DistrictProgressionLevelChangedSignal>();
        UpdateOn<TutorialForceUpdateSignal>();

        var skillSelected = windowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true).CharacterSkillTreeViewModel.SelectSkillSlot;
        UpdateOn<string>(skillSelected.AddListener, skillSelected.RemoveListener);
        UpdateOn<CharacterUpgradeResponse>(
            call => characterUpgrades.OnNextCharacterUnlocked += call, call => characterUpgrades.OnNextCharacterUnlocked -= call);
        UpdateOn<IWindowViewModelBase>(call => navigator.OnShowScreen += call, call => navigator.OnShowScreen -= call);
        UpdateOn<IWindowViewModelBase>(call => navigator.OnHideScreen += call, call => navigator.OnHideScreen -= call);
        UpdateOn<CharacterId>(call => squad.CharacterSelected += call, call => squad.CharacterSelected -= call);
        UpdateOn<CharacterId>(call => characterSelection.CharacterSelected += call, call => characterSelection.CharacterSelected -= call);
        UpdateOn<GadgetId?>(call => gadgetSelection.GadgetSelected += call, call => gadgetSelection.GadgetSelected -= call);
        _unsubscribe.Add(inventory.GetCash().Subscribe(_ => Update()).Dispose);
        _isRunning = true;
    }

    public void Dispose()
    {
        _isRunning = false;
        _unsubscribe.ForEach(static unsubscribe => unsubscribe());
        _unsubscribe.Clear();
    }

    public void RegisterTutorialObject(string tutorialTargetObjectTag, SceneObject target) =>
        _tutorialObjects[tutorialTargetObjectTag] = target;

    public SceneObject? GetObjectByTag(string tutorialTargetObjectTag) => _tutorialObjects.GetValueOrDefault(tutorialTargetObjectTag);

    public bool IsTutorialComplete(string key) => tutorialService.GetCompletedSequences().Contains(key);

    public void Update()
    {
        // The parts of a screen also call this while the game is still being built, or already torn down.
        if (!_isRunning)
        {
            return;
        }

        var open = configProvider.Get<TutorialConfiguration>()!.Meta.TutorialSequences.Where(each => !IsTutorialComplete(each.Name));
        foreach (var finished in open.Where(each => each.CompletionConditions.AllHold(container)))
        {
            tutorialService.CompleteSequence(finished.Name);
        }

        var sequence = open.FirstOrDefault(each => each.ActivationConditions.AllHold(container));
        if (sequence != _currentTutorialSequence)
        {
            _currentTutorialSequence = sequence;
            sequence?.ActivateActions.ExecuteAll(container);
        }

        var step = _currentTutorialSequence?.Steps.LastOrDefault(
            each => each.ActivationConditions.AllHold(container) && !each.CompletionConditions.AllHold(container));
        if (step != _currentTutorialStep)
        {
            _currentTutorialStep = step;
            step?.ActivateActions.ExecuteAll(container);
            StepUpdate?.Invoke(_currentTutorialStep);
        }
    }

    private void UpdateOn<TSignal>() => _unsubscribe.Add(signalBus.Subscribe<TSignal>(Update).Dispose);

    private void UpdateOn<T>(Action<Action<T>> subscribe, Action<Action<T>> unsubscribe)
    {
        Action<T> update = _ => Update();
        subscribe(update);
        _unsubscribe.Add(() => unsubscribe(update));
    }
}
