using Skyline.Content.Ui.Kit;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The hero screen and the components that it is made of.</summary>
public static class HeroWindows
{
    public static WindowList Create(UiKit kit)
    {
        var widgets = new SkillWidgets();
        return new WindowList
        {
            Screens = [HeroScreenWindow.Create(kit)],
            Components =
            [
                HeroListWidgets.CreateButtonTemplate(kit),
                SkillTreeWidgets.CreateNodeTemplate(kit, widgets),
                SkillWidgets.CreateComboTemplate(kit),
                GadgetsTab.CreateButtonTemplate(kit),
                SkinsTab.CreateCellTemplate(kit),
            ],
        };
    }
}
