using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Tutorials.Actions;
using Skyline.Guidance.Tutorials.Conditions;
using Skyline.Metagame.Core.Services;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Guidance.Tutorials.Skills;

/// <inheritdoc cref="ISkillTutorialController"/>
public sealed class SkillTutorialController : ISkillTutorialController, ISkillTutorialContext
{
    private readonly ITutorialService _tutorialService;
    private readonly ICoroutineRunner _coroutines;
    private readonly Container _container;
    private readonly Runtime _runtime;
    private readonly IReadOnlyList<SkillTutorialConfiguration.TutorialSequence> _sequences;
    private SkillTutorialConfiguration.TutorialSequence? _sequence;
    private int _stepIndex;
    private IEnumerator? _updateEnumerator;

    public SkillTutorialController(
        ITutorialService tutorialService,
        IConfigProviderService configProvider,
        IUINavigator navigator,
        ICoroutineRunner coroutines,
        Container container,
        Runtime runtime)
    {
        _tutorialService = tutorialService;
        _coroutines = coroutines;
        _container = container;
        _runtime = runtime;
        _sequences = configProvider.Get<TutorialConfiguration>()!.Skills.TutorialSequences;
        navigator.OnShowScreen += _ => Fail();
        navigator.OnHideScreen += _ => Fail();
    }

    public float CurrentStepActivationTimestamp { get; private set; }

    private SkillTutorialConfiguration.TutorialStep CurrentStep => _sequence!.Steps[_stepIndex];

    public void Start()
    {
        // A mission that is restarted calls Start again without Stop.
        Stop();
        _coroutines.StartCoroutine(_updateEnumerator = Run());
    }

    public void Stop()
    {
        if (_updateEnumerator is not null)
        {
            _coroutines.StopCoroutine(_updateEnumerator);
            _updateEnumerator = null;
            Fail();
        }
    }

    private IEnumerator Run()
    {
        while (true)
        {
            Update();
            yield return null;
        }
    }

    private void Update()
    {
        while (_sequence is not null || TryStartSequence())
        {
            if (_sequence!.CompletionConditions is not { Count: > 0 } conditions || !conditions.AllHold(_container))
            {
                UpdateStep();
                return;
            }

            Complete();
        }
    }

    private bool TryStartSequence()
    {
        var completed = _tutorialService.GetCompletedSequences();
        for (var i = 0; i < _sequences.Count; i++)
        {
            if (!completed.Contains(_sequences[i].Name) && _sequences[i].Steps[0].ActivationConditions.AllHold(_container))
            {
                _sequence = _sequences[i];
                EnterStep(0, "Run new tutorial sequence: ");
                return true;
            }
        }

        return false;
    }

    private void UpdateStep()
    {
        var step = CurrentStep;
        if (!step.CompletionConditions.AllHold(_container))
        {
            if (!step.ActivationConditions.AllHold(_container))
            {
                Fail();
            }

            return;
        }

        LogStep("Complete tutorial step: ");
        step.CompleteActions.ExecuteAll(_container);
        if (_sequence!.Steps.ElementAtOrDefault(_stepIndex + 1) is not { } next)
        {
            Complete();
        }
        else if (next.ActivationConditions.AllHold(_container))
        {
            EnterStep(_stepIndex + 1, "Go to next tutorial step: ");
        }
        else
        {
            DevLogs.LogError($"Can't move to next tutorial step. Fail tutorial sequence {_sequence.Name}. "
                + $"Current step: {step.Name}, Next step: {next.Name}");
            Fail();
        }
    }

    private void EnterStep(int index, string message)
    {
        _stepIndex = index;
        CurrentStepActivationTimestamp = (float)_runtime.Clock.RealTime;
        LogStep(message);
        CurrentStep.ActivateActions.ExecuteAll(_container);
    }

    private void Complete()
    {
        LogStep("Complete tutorial sequence: ");
        _tutorialService.CompleteSequence(_sequence!.Name);
        _sequence.CompleteActions.ExecuteAll(_container);
        _sequence = null;
    }

    private void Fail()
    {
        if (_sequence is not null)
        {
            LogStep("Fail tutorial sequence: ");
            _sequence.FailActions.ExecuteAll(_container);
            _sequence = null;
        }
    }

    private void LogStep(string message) => DevLogs.Log($"{message}{_sequence!.Name}:{CurrentStep.Name}");
}
