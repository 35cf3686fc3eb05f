using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Actions;
using Skyline.TestSupport;
using Skyline.Utilities;

namespace Skyline.Tests.Guidance;

public sealed class TriggerableActionsQueueTests : GameTest, IInstaller
{
    private readonly Container _services;
    private readonly ITriggerableActionsQueueController _queue;

    public TriggerableActionsQueueTests()
    {
        _services = Container.Start(Game, this);
        _queue = _services.Resolve<ITriggerableActionsQueueController>();
    }

    public void InstallBindings(Bindings bindings)
    {
        bindings.BindInstance(Story).AsSelf();
        bindings.Bind<ITriggerableActionsQueueController, TriggerableActionsQueueController>();
        bindings.Bind<TriggerableActionsInitializer>().AsInterfacesAndSelf();
        bindings.BindInstance(StandingAction.Of<Calm>(TriggerableActionTriggerType.Login)).AsSelf();
        bindings.BindInstance(StandingAction.Of<Broken>(TriggerableActionTriggerType.GameLoaded)).AsSelf();
        bindings.BindInstance(StandingAction.Of<UrgentToo>(TriggerableActionTriggerType.Login)).AsSelf();
    }

    [Fact]
    public async Task Bound_actions_run_each_time_their_moment_comes()
    {
        Assert.Single(_services.ResolveAll<INeedInitialize>()).Initialize();
        await _queue.Trigger(TriggerableActionTriggerType.Login);
        await _queue.Trigger(TriggerableActionTriggerType.Login);
        Assert.Equal("UrgentToo Calm UrgentToo Calm", Told());
    }

    [Fact]
    public async Task Actions_run_one_after_another_the_urgent_first_and_what_they_add_comes_next_time()
    {
        Assert.True(_queue.Trigger(TriggerableActionTriggerType.Login).IsCompletedSuccessfully);
        _queue.RegisterAction<Calm>(TriggerableActionTriggerType.GameLoaded);
        _queue.RegisterAction<Urgent>(TriggerableActionTriggerType.GameLoaded);
        _queue.RegisterAction<UrgentToo>(TriggerableActionTriggerType.GameLoaded);
        var run = _queue.Trigger(TriggerableActionTriggerType.GameLoaded);
        Assert.Equal("Urgent", Told());
        Frames(2);
        await run;
        Assert.Equal("UrgentToo Calm", Told());
    }

    [Fact]
    public async Task An_error_ends_the_run_but_not_its_caller()
    {
        _queue.RegisterAction<Broken>(TriggerableActionTriggerType.Login);
        _queue.RegisterAction<Calm>(TriggerableActionTriggerType.Login);
        await _queue.Trigger(TriggerableActionTriggerType.Login);
        Assert.Empty(Story);
        Assert.Contains("It broke", Assert.Single(Logged));
        _queue.ClearActions(TriggerableActionTriggerType.Login);
        await _queue.Trigger(TriggerableActionTriggerType.Login);
        Assert.Single(Logged);
    }

    private abstract class Noted(List<string> story, int priority) : ITriggerableAction
    {
        public int Priority => priority;

        public virtual Task Trigger()
        {
            story.Add(GetType().Name);
            return Task.CompletedTask;
        }
    }

    private sealed class Calm(List<string> story) : Noted(story, 0);

    private sealed class Urgent(List<string> story) : Noted(story, 9)
    {
        public override async Task Trigger()
        {
            await base.Trigger();
            await Skyline.Engine.Core.Runtime.Current.Tasks.NextFrame();
        }
    }

    private sealed class UrgentToo(List<string> story) : Noted(story, 9);

    private sealed class Broken(List<string> story) : Noted(story, 20)
    {
        public override Task Trigger() => throw new InvalidOperationException("It broke");
    }
}
