/*
 * Checks a state machine through a story its states write: +name on entering, -name on leaving,
 * the bare name on an update and name! on a fixed update. Transitions are registered first and a
 * state is then set; updates look for an open transition before the active state is updated.
 */
using Skyline.Utilities.StateMachines;

namespace Skyline.Tests.Utilities.StateMachines;

public class StateMachineTests
{
    private class State(List<string> story, string name) : IBaseState
    {
        public void Enter() => story.Add($"+{name}");

        public void Exit() => story.Add($"-{name}");

        public void OnUpdate() => story.Add(name);

        public void OnFixedUpdate() => story.Add($"{name}!");
    }

    /// <summary>
    /// The name can be chosen so that two instances of one class can be told apart in the story.
    /// </summary>
    private sealed class Walk(List<string> story, string name = "walk") : State(story, name);

    private sealed class Fly(List<string> story) : State(story, "fly");

    private sealed class Dead(List<string> story) : State(story, "dead");

    private readonly List<string> _story = [];
    private readonly StateMachine _machine = new();
    private readonly Walk _walk;
    private readonly Fly _fly;
    private readonly Dead _dead;

    public StateMachineTests()
    {
        _walk = new(_story);
        _fly = new(_story);
        _dead = new(_story);
    }

    [Fact]
    public void One_transition_is_taken_per_update_and_none_in_a_fixed_update()
    {
        _machine.AddTransition(_walk, new Transition(_fly, static () => true));
        _machine.AddTransition(_fly, new Transition(_walk, static () => true));
        // Without an active state an update does nothing, even though both transitions are open.
        _machine.OnUpdate();
        Assert.Equal("active state not found", _machine.ToString());

        _machine.SetState(_walk);
        // Setting the active state again neither leaves nor re-enters it.
        _machine.SetState(_walk);
        _machine.OnFixedUpdate();
        Assert.Equal("+walk walk!", Told());
        // The way back from fly is open too, but it has to wait for the next update, or the two
        // states would alternate without end.
        _machine.OnUpdate();
        Assert.Equal("-walk +fly fly", Told());
        Assert.Equal("Fly", _machine.ToString());
    }

    [Fact]
    public void The_first_open_transition_wins_and_those_from_everywhere_go_first()
    {
        var isDead = false;
        _machine.AddAnyTransition(new Transition(_dead, () => isDead));
        _machine.AddTransition(_walk, new Transition(_fly, static () => true));
        // Throws if it is asked at all, which proves that the search ends at the open transition
        // registered before it.
        _machine.AddTransition(_walk, new Transition(_dead, () => throw new InvalidOperationException("Asked too much")));
        _machine.AddTransition(_dead, new Transition(_walk, static () => true));
        _machine.SetState(_walk);
        _machine.OnUpdate();
        Assert.Equal("+walk -walk +fly fly", Told());

        isDead = true;
        _machine.OnUpdate();
        _machine.OnUpdate();
        // The second update stays in dead although its way to walk is open: the transition from
        // everywhere comes first, and leading to the active state it causes no exit or entry.
        Assert.Equal("-fly +dead dead dead", Told());
    }

    [Fact]
    public void States_of_one_class_share_their_ways_out()
    {
        var sneak = new Walk(_story, "sneak");
        // Registered for the walk instance but taken by sneak, so ways out are looked up by the
        // state's class and not by the object.
        _machine.AddTransition(_walk, new Transition(_fly, static () => true));
        _machine.SetState(sneak);
        _machine.OnUpdate();

        Assert.Same(_fly, _machine.ActiveState);
    }

    private string Told()
    {
        var told = string.Join(' ', _story);
        // Emptied so that the next assertion sees just what happened since this one.
        _story.Clear();
        return told;
    }
}
