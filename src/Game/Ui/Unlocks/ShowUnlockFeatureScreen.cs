using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Tasks;
using Skyline.Guidance.Actions;
using Skyline.Guidance.Tutorials;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Progression;

namespace Skyline.Ui.Unlocks;

/// <summary>Announces the hero screen, leads to the first skill there, and holds the campaign until the player has left again.</summary>
public sealed class ShowUnlockFeatureScreen(
    IWindowProvider windowProvider,
    IUINavigator navigator,
    TutorialController tutorialController,
    IConfigProviderService configProvider,
    IFeatureUnlockConfiguration featureUnlockConfiguration,
    IAssetDatabase assetDatabase,
    HeroScreenLinks heroScreen,
    TaskPump tasks) : ITriggerableAction
{
    public const string TutorialName = "BlockingSkillLevelUp";

    private readonly TaskCompletionSource _completion = new();
    private SkillsScreenViewModel _skillsModel = null!;

    public int Priority => 0;

    private bool IsTutorialComplete => tutorialController.IsTutorialComplete(TutorialName);

    private SkillId FirstSkill => new(configProvider.Get<TutorialConfiguration>()!.Meta.TutorialSequences
        .First(static lesson => lesson.Name == TutorialName).Steps
        .First(static step => step.HighlightObject == TutorialTargetObjectTag.SkillSlot).StringParameter);

    public async Task Trigger()
    {
        if (IsTutorialComplete)
        {
            return;
        }

        _skillsModel = windowProvider.GetScreen<SkillsScreenViewModel>();
        _skillsModel.Hide.Execute(null);
        _skillsModel.Hide.AddListener(OnTutorialComplete);

        var info = featureUnlockConfiguration.GetFeatureUnlockInfo(FeatureName.Heroes);
        var screen = navigator.Show<UnlockFeatureScreenViewModel>();
        screen.BodyIcon.Value = assetDatabase.GetSprite(info.BodyIcon!);
        screen.LocalizedHeaderTextKey.Value = info.LocalizedHeaderTextKey;
        screen.LocalizedBodyTextKey.Value = info.LocalizedBodyTextKey;
        screen.LocalizedBottomTextKey.Value = info.LocalizedBottomTextKey;
        await screen.WhenHidden();

        // The announcement is hidden before the HUD is shown, to which the hero screen has to lead back.
        await tasks.NextFrame();
        heroScreen.ShowSkill(FirstSkill);
        await _completion.Task;
    }

    private void OnTutorialComplete(Action? completeAction)
    {
        if (IsTutorialComplete)
        {
            _skillsModel.Hide.RemoveListener(OnTutorialComplete);
            _completion.SetResult();
        }
    }
}
