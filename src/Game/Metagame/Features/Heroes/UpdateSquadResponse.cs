namespace Skyline.Metagame.Features.Heroes;

/// <summary>What came of changing the squad.</summary>
public enum UpdateSquadResponse
{
    Success,
    CharacterLocked,
    SquadFull,
    SquadCantBeEmpty,
    AlreadyAdded,
}
