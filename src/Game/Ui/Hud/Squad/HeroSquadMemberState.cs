namespace Skyline.Ui.Hud.Squad;

/// <summary>What a squad card shows about its hero.</summary>
public enum HeroSquadMemberState
{
    Selected = 0,
    Active = 1,
    Dead = 2,
}
