using Skyline.Content.Characters;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Gang;
using Skyline.Content.Enemies.Bosses.Morgen;
using Skyline.Content.Enemies.Bosses.Sirrowe;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;

namespace Skyline.Content.Enemies;

/// <summary>All kinds of enemy, then the bosses.</summary>
public static class EnemyRoster
{
    public static CharacterDefinition[] Create() =>
    [
        new ThugDefinition(),
        new PunkDefinition(),
        new GrapplerDefinition(),
        new JockDefinition(),
        new SwatDefinition(),
        new GunnerDefinition(),
        new BazookaDefinition(),
        new ThrowerDefinition(),
        new CrusherDefinition(),
        new BolterDefinition(),
        new GangBossDefinition(),
        new BiggyDefinition(),
        new MorgenDefinition(),
        new BastornDefinition(),
        new SirroweDefinition(),
        new DravmorDefinition(),
    ];
}
