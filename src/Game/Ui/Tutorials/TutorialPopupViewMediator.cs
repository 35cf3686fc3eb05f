using System.Collections;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Tutorials;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Progression.Screen;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Tutorials;

/// <summary>Finds the target of each tutorial step and aims the overlay at it.</summary>
public sealed class TutorialPopupViewMediator(
    TutorialController tutorialController, IWindowModelsFactory windowModelsFactory, ICoroutineRunner coroutines, IUINavigator navigator)
    : IViewMediator, IInitialize
{
    private TutorialPopupViewModel _viewModel = null!;
    private TutorialTargetObjectView? _previousTarget;
    private Coroutine? _arrowUpdate;

    private SkillsScreenViewModel Heroes => windowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true);

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<TutorialPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Point.Leave.AddListener(() => navigator.Back());
        tutorialController.StepUpdate += OnStepUpdate;
    }

    public void Enable() => _viewModel.Show.Execute(null);

    public void Disable()
    {
    }

    private void OnStepUpdate(MetaTutorialConfiguration.TutorialStep? step)
    {
        _arrowUpdate?.Stop();
        if (_previousTarget.Exists())
        {
            _previousTarget.StopAnimation();
        }

        _viewModel.Point.KeepShade.Execute(step?.IsPointActive == true);
        _viewModel.Arrow.IsVisible.Value = _viewModel.Point.IsVisible.Value = false;
        if (step is { HighlightObject: not TutorialTargetObjectTag.None })
        {
            _arrowUpdate = coroutines.StartCoroutine(PointAt(step));
        }
    }

    private IEnumerator PointAt(MetaTutorialConfiguration.TutorialStep step)
    {
        // The screen that caused the step may still be filling its lists.
        yield return Wait.EndOfFrame;
        _previousTarget = FindObject(step) is { IsAlive: true } found ? found.Get<TutorialTargetObjectView>() : null;
        if (_previousTarget is { } target)
        {
            _viewModel.Arrow.IsVisible.Value = true;
            _viewModel.Point.IsVisible.Value = step.IsPointActive;
            target.PlayAnimation();
            _viewModel.Arrow.SnapToObject.Execute(target.Target, step.ArrowPosition);
            _viewModel.Point.SnapToObject.Execute(target.Target);
        }
    }

    private SceneObject? FindObject(MetaTutorialConfiguration.TutorialStep step) => step.HighlightObject switch
    {
        TutorialTargetObjectTag.SkillSlot =>
            Heroes.SkillNodes.FirstOrDefault(node => node.SkillId.Value == step.StringParameter)?.SceneObject.Value,
        TutorialTargetObjectTag.HeroSlot => Heroes.CharacterSelectViewModel.Characters.FirstOrDefault()?.SceneObject.Value,
        TutorialTargetObjectTag.GadgetSlot => Heroes.GadgetSelectViewModel.GadgetFamilySelectViewModel.SelectMany(static row => row.Gadgets)
            .FirstOrDefault(gadget => gadget.GadgetId.Value == step.StringParameter)?.SceneObject.Value,
        TutorialTargetObjectTag.SkinSlot =>
            Heroes.SkinsSelectViewModel.Skins.Find(static cell => cell.CanObtainSkinWithGoal.Value)?.SceneObject.Value,
        TutorialTargetObjectTag.ProgressionReward => int.TryParse(step.StringParameter, out var level) ? FindReward(level) : null,
        var tag => tutorialController.GetObjectByTag(tag.ToString()),
    };

    private SceneObject? FindReward(int level) => windowModelsFactory.Build<DistrictProgressionViewModel>(asSingle: true)
        .RewardsViewModel.Items.FirstOrDefault(reward => reward.RewardLevel.Value == level)?.ViewTransform.Value?.Object;
}
