using Skyline.Configuration.Assets;
using Skyline.Guidance.Actions;
using Skyline.Guidance.Tutorials;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;

namespace Skyline.Ui.Unlocks;

/// <summary>Announces the hero screen, and holds the campaign until the player has been there for the first skill.</summary>
public sealed class ShowUnlockFeatureScreen(
    IWindowProvider windowProvider,
    IUINavigator navigator,
    TutorialController tutorialController,
    IFeatureUnlockConfiguration featureUnlockConfiguration,
    IAssetDatabase assetDatabase) : ITriggerableAction
{
    public const string TutorialName = "BlockingSkillLevelUp";

    private readonly TaskCompletionSource _completion = new();
    private SkillsScreenViewModel _skillsModel = null!;

    public int Priority => 0;

    private bool IsTutorialComplete => tutorialController.IsTutorialComplete(TutorialName);

    public Task Trigger()
    {
        if (IsTutorialComplete)
        {
            return Task.CompletedTask;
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
        return _completion.Task;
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
