namespace Skyline.Ui.Hud.Squad;

/// <summary>What a squad card shows about its hero's ultimate.</summary>
public enum HeroSquadMemberUltimate
{
    NotObtained = 0,
    Active = 1,
    ReadyToUse = 2,
}
