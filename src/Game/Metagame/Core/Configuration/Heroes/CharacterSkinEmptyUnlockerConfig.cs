namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Leaves a skin to be bought, without a condition.</summary>
public sealed class CharacterSkinEmptyUnlockerConfig : CharacterSkinUnlockerConfig;
