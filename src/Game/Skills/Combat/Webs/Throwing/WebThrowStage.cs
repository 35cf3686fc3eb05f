namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>The stages of a web throw.</summary>
public enum WebThrowStage
{
    Pull,
    Rotate,
    Throw,
}
