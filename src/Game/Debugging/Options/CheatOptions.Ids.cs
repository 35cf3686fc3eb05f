/*
 * Lists the heroes, districts, side mission chains and units that options can offer as choices.
 * CharacterCheatOptions, GameMetricCheatOptions and ProgressionCheatOptions format the chosen
 * value as text to make an id, so renaming a value there changes the id that is looked up.
 */
namespace Skyline.Debugging.Options;

// The names of these values are the ids of the configuration.
public sealed partial class CheatOptions
{
    public enum CharacterCheatId
    {
        Velkar, Tolvark, Gromdar, Quillon, Valdric,
    }

    public enum DistrictCheatId
    {
        Business, Chinatown,
    }

    public enum SideMissionChainId
    {
        BusinessmanSide, CatSavingSide, YlvraProtectionSide, GeneratorSide, DeliverySide, CarChaseSide, FightSide, TestSideMissionGromdar,
    }

    public enum UnitId
    {
        Chinatown_Melee, Chinatown_Ranged, Chinatown_Baton_Jock, City_Baton_Jock, City_Bazooka_Bandit, City_Melee_GangGreen,
        City_Melee_GangBlue, City_Melee_GangRed, City_Melee_PunkRunning, City_Melee_Sporty, City_Pistol_Bandit, City_Rifle_Bandit,
        City_ShieldandBaton_Swat, City_Fixed_Generator, BossDravmor, BossSirrowe, BossGang, BossBastorn, BossBiggy, BossMorgen,
    }
}
