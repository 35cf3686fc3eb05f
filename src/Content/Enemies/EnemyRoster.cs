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
using Skyline.Content.Enemies.Generator;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Identifiers;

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

    /// <summary>How strong each enemy is, by campaign level.</summary>
    public static EnemySetConfig CreateStats() =>
    [
        .. Create().OfType<EnemyDefinition>().Select(static kind =>
            DifficultyCurve.Of(kind.Appearances.Select(static appearance => new UnitId(appearance.Name)), kind.Health)),
        DifficultyCurve.Of([GeneratorDefinition.Id], GeneratorDefinition.Health),
    ];
}
