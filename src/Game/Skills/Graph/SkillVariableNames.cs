/*
 * Holds the string keys of graph variables in one place; the text can differ from the constant's
 * name, as AutoRun's "enabledAutoRunToTarget" does.
 */
namespace Skyline.Skills.Graph;

/// <summary>The graph variables that a <see cref="ContextBasedSkill"/> writes.</summary>
public static class SkillVariableNames
{
    public const string Unit = "Unit";
    public const string ValidRange = "ValidRange";
    public const string AutoRun = "enabledAutoRunToTarget";
    public const string Joystick = "joystickValue";
    public const string Button = "SkillButtonState";
    public const string Targets = "FindedTargets";
}
