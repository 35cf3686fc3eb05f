/*
 * Runs three unlock screens in a loop on an empty background. Open starts a container with silent
 * sounds and default keys, builds one model per screen and links their Close commands: skill to
 * gadget, gadget to feature, feature back to skill. The first screen is shown last of all, once
 * the models have their values and listeners.
 */
using Skyline.Content.Configuration;
using Skyline.Content.Controls;
using Skyline.Content.Ui;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Unlocks;

namespace Skyline.Showroom.Gallery;

/// <summary>The screens that announce a skill, a gadget and a feature, with made-up values; each one's button leads to the next.</summary>
public static class UnlockGallery
{
    public const string Name = "Unlocks";

    public static Container Open(Runtime runtime)
    {
        // Hides the world, so that only the background and the interface are seen.
        runtime.Cameras.Output.Layers = LayerMask.None;
        runtime.Cameras.Output.Background = Palette.Ink;
        var icons = new UiIcons();
        var windows = new GameWindows(new UiKit(PhraseBook.Load(), icons));
        var container = Container.Start(
            runtime, new SilentSounds(), new Keys(), new UIInstaller(windows.Screens, windows.Popups, windows.Components));
        var navigator = container.Resolve<IUINavigator>();

        var skill = Build<UnlockSkillScreenViewModel>(container);
        skill.SkillIcon.Value = icons.Bolt;
        skill.SkillName.Value = "skill.VelkarWebZip.name";
        skill.Close.AddListener(() => navigator.Show<UnlockGadgetScreenViewModel>());

        var gadget = Build<UnlockGadgetScreenViewModel>(container);
        gadget.GadgetIcon.Value = icons.Gear;
        gadget.GadgetName.Value = "skill.Velkar_Gadget_WebShot_Shot.name";
        gadget.DescriptionKey.Value = "skill.Velkar_Gadget_WebShot_Shot.description";
        gadget.Close.AddListener(() => navigator.Show<UnlockFeatureScreenViewModel>());

        var feature = Build<UnlockFeatureScreenViewModel>(container);
        feature.BodyIcon.Value = icons.Rewards.Medal;
        feature.LocalizedHeaderTextKey.Value = "feature.unlocked";
        feature.LocalizedBodyTextKey.Value = "feature.heroes.body";
        feature.LocalizedBottomTextKey.Value = "feature.heroes.hint";
        feature.Close.AddListener(() => navigator.Show<UnlockSkillScreenViewModel>());

        navigator.Show<UnlockSkillScreenViewModel>();
        return container;
    }

    /// <summary>
    /// Values set on the returned model reach the screen only if the navigator later shows this
    /// same instance, hence asSingle.
    /// </summary>
    private static T Build<T>(Container container) where T : ScreenViewModelBase
    {
        var model = container.Resolve<IWindowModelsFactory>().Build<T>(asSingle: true);
        // Forwards each TryShow straight to Show, as nothing else here decides whether the screen
        // may appear.
        model.TryShow.AddListener(model.Show.Execute);
        return model;
    }

    private sealed class Keys : IInstaller
    {
        /// <summary>
        /// Binds only the keyboard part of the default bindings.
        /// </summary>
        public void InstallBindings(Bindings bindings) => bindings.BindInstance(DefaultBindings.Create().KeyboardConfig).AsSelf();
    }
}
