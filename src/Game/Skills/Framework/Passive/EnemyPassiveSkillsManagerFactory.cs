namespace Skyline.Skills.Framework.Passive;

/// <summary>The passive skills of everyone but the player's heroes.</summary>
public sealed class EnemyPassiveSkillsManagerFactory : AbstractPassiveSkillsManagerFactory;
