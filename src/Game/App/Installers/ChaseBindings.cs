using Skyline.Engine.Core.Injection;
using Skyline.Guidance.QuickTimeEvents;
using Skyline.Missions.Phases.Chases;

namespace Skyline.App.Installers;

/// <summary>Binds the aim assistance of car chases, and the quick-time events.</summary>
public static class ChaseBindings
{
    public static void BindChases(this Bindings bindings)
    {
        bindings.Bind<MissionIndicatorHandler>().AsSelf();
        bindings.Bind<IQuickTimeEventFactory, QuickTimeEventFactory>();
        bindings.Bind<IQuickTimeEventStepsFactory, QuickTimeEventStepsFactory>();
    }
}
