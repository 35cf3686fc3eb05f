namespace Skyline.Skills.Framework;

/// <summary>The skills of everyone but the player's heroes.</summary>
public sealed class EnemyActiveSkillsManagerFactory : AbstractActiveSkillsManagerFactory;
