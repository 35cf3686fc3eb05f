using Skyline.Engine.Core.Injection;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Ui.Heroes.Preview;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Heroes.Skins;

namespace Skyline.Ui.Heroes;

/// <summary>Binds the mediators of the hero screen; they hear of a selection in this order.</summary>
internal static class HeroScreenBindings
{
    public static void BindHeroScreen(this Bindings bindings)
    {
        bindings.Bind<ViewCharacterSelectionProvider>().AsInterfacesAndSelf();
        bindings.Bind<ViewGadgetSelectionProvider>().AsInterfacesAndSelf();
        bindings.Bind<HeroRewardFinder>().AsSelf();
        bindings.Bind<UnitStandPresenter>().AsSelf();
        bindings.Bind<UnlockBoostCooldown>().AsSelf();
        bindings.Bind<SkillTreeServices>().AsSelf();
        bindings.Bind<SkillsScreenViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<CharacterSelectViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<PreviewCharacterViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<CharacterSkillTreeViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<GadgetSelectViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<GadgetSkillTreeViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<SkinsScreenViewMediator>().AsInterfacesAndSelf();
    }
}
