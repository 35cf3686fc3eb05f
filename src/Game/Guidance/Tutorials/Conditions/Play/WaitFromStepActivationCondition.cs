using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Tutorials.Skills;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds once the skill tutorial's step has lasted so many real seconds.</summary>
public sealed class WaitFromStepActivationCondition(float seconds) : TutorialCondition
{
    private ISkillTutorialContext _context = null!;
    private Runtime _runtime = null!;

    [Inject]
    public void Construct(ISkillTutorialContext context, Runtime runtime)
    {
        _context = context;
        _runtime = runtime;
    }

    protected override bool Check() => _runtime.Clock.RealTime - _context.CurrentStepActivationTimestamp >= seconds;
}
