using Skyline.Content.Characters;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Shared;

/// <summary>A kind of enemy: one unit for each appearance, whose name is the unit's id. Its numbers lie beside it in config.json.</summary>
public abstract class EnemyDefinition : CharacterDefinition
{
    public override ModelDetail Detail => ModelDetail.Enemy;

    public abstract UnitPreset CreateUnit(Avatar avatar, StreetWeapons weapons);
}
