using Skyline.Engine.Core.Injection;
using Skyline.Guidance;
using Skyline.Guidance.Tutorials;
using Skyline.Guidance.Tutorials.Reporting;
using Skyline.Guidance.Tutorials.Skills;

namespace Skyline.App.Installers;

/// <summary>Binds the tutorials.</summary>
public static class TutorialBindings
{
    public static void BindTutorials(this Bindings bindings)
    {
        bindings.Bind<ITutorialTargetObjectRegistry, TutorialTargetObjectRegistry>();
        bindings.Bind<TutorialController>().AsInterfacesAndSelf();
        bindings.Bind<SkillTutorialController>().AsInterfaces();
        bindings.Bind<TutorialMissionAnalyticListener>().AsInterfacesAndSelf();
    }
}
