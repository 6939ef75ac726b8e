/*
 * Works out from compiled assemblies which integer constants can arrive at given parameters. The
 * constructor runs through the instructions of each method once, with an imitated evaluation stack
 * whose slots are sets of possible values, and records in flows what is assigned to which place.
 * Reaching then walks these records backwards from the wanted parameters and adds up the amounts
 * on the way. Places are plain strings: "Type.Field", "Type.Method/2" for a result, with "#0"
 * appended for a parameter or ":0" for a local variable. An empty set means that nothing is known
 * about a value.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Lanterns.Tests.App;

/// <summary>
/// Finds all numbers of texts that are written in the code: it follows each constant through calls, fields and branches to the
/// place where the text is looked up. Numbers that are counted up or read from tables are left out.
/// </summary>
internal sealed class TextNumbers
{
    /// <summary>For each variable, field, parameter and result: the values that can be assigned to it.</summary>
    private readonly Dictionary<string, HashSet<Value>> flows = [];

    /// <summary>A constant, or the value of another place plus an amount.</summary>
    private readonly record struct Value(string? Place, int Amount);

    /// <summary>
    /// The module can be closed after each file, because flows keeps only names and numbers and no
    /// Cecil objects.
    /// </summary>
    public TextNumbers(IEnumerable<string> assemblies)
    {
        foreach (string file in assemblies)
        {
            using var module = ModuleDefinition.ReadModule(file);
            foreach (MethodDefinition method in module.GetTypes().SelectMany(static type => type.Methods).Where(static method => method.HasBody))
            {
                Follow(method);
            }
        }
    }

    /// <param name="places">parameters as "full name of the method/number of its parameters#index"</param>
    /// <returns>each number, and the place where it was found first</returns>
    public IReadOnlyDictionary<int, string> Reaching(params string[] places)
    {
        var numbers = new Dictionary<int, string>();
        // Place and amount are remembered together: the same place has to be searched again if it
        // is reached with another amount.
        var seen = new HashSet<Value>();
        var open = new Stack<Value>(places.Select(static place => new Value(place, 0)));
        while (open.TryPop(out Value at))
        {
            foreach (Value value in flows.GetValueOrDefault(at.Place!, []))
            {
                // Example: a lookup gets parameter p plus 5, and a caller passes 1410100 for p.
                // The first round pushes p with amount 5, the second finds the constant and
                // records 1410105. The constant 1400000 with nothing added would be dropped as a
                // round number.
                var next = new Value(value.Place, value.Amount + at.Amount);
                // Such a round number is only the base of a block, to which an unknown amount is added: it has no text itself.
                if (value.Place == null && value.Amount > 0 && next.Amount % 100000 != 0)
                {
                    numbers.TryAdd(next.Amount, at.Place!);
                }
                else if (value.Place != null && seen.Add(next))
                {
                    open.Push(next);
                }
            }
        }
        return numbers;
    }

    /// <summary>
    /// A Value has room for one place, so a pair of two places is dropped. {10, 20} plus {p} gives
    /// {p + 10, p + 20}; an empty set on either side gives an empty sum.
    /// </summary>
    private static HashSet<Value> Sum(HashSet<Value> left, HashSet<Value> right) =>
        [.. from one in left from other in right where one.Place == null || other.Place == null
            select new Value(one.Place ?? other.Place, one.Amount + other.Amount)];

    /// <summary>
    /// The codes from Ldc_I4_M1 to Ldc_I4_8 follow one another, so the distance from Ldc_I4_0 is
    /// the number itself, -1 to 8. The operand of the short form is boxed as an sbyte and has to be
    /// unboxed as one.
    /// </summary>
    private static int? Constant(Instruction step) => step.OpCode.Code switch
    {
        >= Code.Ldc_I4_M1 and <= Code.Ldc_I4_8 => step.OpCode.Code - Code.Ldc_I4_0,
        Code.Ldc_I4_S => (sbyte)step.Operand,
        Code.Ldc_I4 => (int)step.Operand,
        _ => null,
    };

    /// <summary>
    /// A branch has one target, a switch instruction an array of them.
    /// </summary>
    private static Instruction[] Targets(Instruction step) => step.Operand switch
    {
        Instruction one => [one],
        Instruction[] several => several,
        _ => [],
    };

    /// <summary>
    /// Type arguments are stripped, so that a field is the same place in each construction of a
    /// generic class.
    /// </summary>
    private static string Name(FieldReference field) => field.DeclaringType.GetElementType().FullName + "." + field.Name;

    /// <summary>
    /// Definitions, as seen by Follow, and references, as seen at calls, must give the same string,
    /// or the flow breaks off between caller and method. Overloads with equally many parameters
    /// share a name, and so their values.
    /// </summary>
    private static string Name(MethodReference method) => method.GetElementMethod() is var plain && plain.DeclaringType is GenericInstanceType of
        ? $"{of.ElementType.FullName}.{plain.Name}/{plain.Parameters.Count}"
        : $"{plain.DeclaringType.FullName}.{plain.Name}/{plain.Parameters.Count}";

    /// <summary>
    /// Ignores a place that is assigned from itself, which is a counter, and IDs: other tests check the tables they belong to.
    /// </summary>
    private void Flow(string into, HashSet<Value> values)
    {
        // Example: in a loop, i = i + 1 brings {i + 1} for i and is dropped as a whole, while the
        // start value assigned before the loop stays recorded.
        if (!values.Any(value => value.Place == into) && !into.EndsWith(".ID", StringComparison.Ordinal))
        {
            (flows.TryGetValue(into, out HashSet<Value>? all) ? all : flows[into] = []).UnionWith(values);
        }
    }

    /// <summary>
    /// Takes the instructions in the order in which they are written, without repeating loops. What
    /// comes round by a jump backwards is covered by the records in flows, not by the stack.
    /// </summary>
    private void Follow(MethodDefinition method)
    {
        var stack = new Stack<HashSet<Value>>();
        // The stack at the target of each jump. Compilers never jump backwards with values on the stack.
        var jumps = new Dictionary<Instruction, HashSet<Value>[]>();
        HashSet<Instruction> joints = [.. method.Body.Instructions.SelectMany(Targets)];
        // What the variables certainly hold until another branch joins.
        var held = new Dictionary<int, HashSet<Value>>();
        bool isReached = true;
        string self = Name(method);
        foreach (Instruction step in method.Body.Instructions)
        {
            if (joints.Contains(step))
            {
                // Another path may have stored something else. From here Load names the variable
                // instead, and flows has the values from all its assignments.
                held.Clear();
            }
            if (jumps.TryGetValue(step, out HashSet<Value>[]? brought))
            {
                // Both ways in are merged slot by slot. For c ? 100001 : 100002 the jump brought
                // {100001} and the other branch falls through with {100002}, so the slot becomes
                // {100001, 100002}. A Stack lists its top first, hence Reverse to get the bottom
                // first.
                HashSet<Value>[] here = isReached ? [.. stack.Reverse()] : [];
                stack = new(brought.Select((values, i) => i < here.Length ? [.. values, .. here[i]] : values));
            }
            else if (!isReached)
            {
                // Nothing falls through to here and no jump was seen yet, as at a handler or a
                // loop body entered from its end: the old stack belongs to another path.
                stack.Clear();
            }
            isReached = step.OpCode.FlowControl is not (FlowControl.Branch or FlowControl.Return or FlowControl.Throw);
            if (Constant(step) is { } number)
            {
                stack.Push([new(null, number)]);
                continue;
            }
            switch (step.OpCode.Code)
            {
                case Code.Ldarg_0 or Code.Ldarg_1 or Code.Ldarg_2 or Code.Ldarg_3:
                    // In an instance method argument 0 is the object itself, which becomes "#-1",
                    // a place that no call fills. Argument 1 is then parameter 0, the way callers
                    // count.
                    stack.Push([new($"{self}#{step.OpCode.Code - Code.Ldarg_0 - (method.HasThis ? 1 : 0)}", 0)]);
                    break;
                case Code.Ldarg or Code.Ldarg_S:
                    stack.Push([new($"{self}#{((ParameterDefinition)step.Operand).Index}", 0)]);
                    break;
                case >= Code.Ldloc_0 and <= Code.Ldloc_3:
                    Load(step.OpCode.Code - Code.Ldloc_0);
                    break;
                case Code.Ldloc or Code.Ldloc_S:
                    Load(((VariableDefinition)step.Operand).Index);
                    break;
                case >= Code.Stloc_0 and <= Code.Stloc_3:
                    Store(step.OpCode.Code - Code.Stloc_0);
                    break;
                case Code.Stloc or Code.Stloc_S:
                    Store(((VariableDefinition)step.Operand).Index);
                    break;
                case Code.Ldfld or Code.Ldsfld:
                    if (step.OpCode.Code == Code.Ldfld)
                    {
                        Pop();
                    }
                    // The object is not told apart: a field is one place for all instances.
                    stack.Push([new(Name((FieldReference)step.Operand), 0)]);
                    break;
                case Code.Stfld or Code.Stsfld:
                    Flow(Name((FieldReference)step.Operand), Pop());
                    if (step.OpCode.Code == Code.Stfld)
                    {
                        Pop();
                    }
                    break;
                case Code.Add:
                    stack.Push(Sum(Pop(), Pop()));
                    break;
                case Code.Dup:
                    HashSet<Value> top = Pop();
                    stack.Push(top);
                    stack.Push(top);
                    break;
                case Code.Call or Code.Callvirt or Code.Newobj:
                    var called = (MethodReference)step.Operand;
                    string name = Name(called);
                    // The last argument lies on top, so parameters are taken from the last to the
                    // first.
                    for (int i = called.Parameters.Count - 1; i >= 0; i--)
                    {
                        Flow($"{name}#{i}", Pop());
                    }
                    // A constructor called by newobj finds no object on the stack, yet leaves one
                    // there although it returns void.
                    if (called.HasThis && step.OpCode.Code != Code.Newobj)
                    {
                        Pop();
                    }
                    if (step.OpCode.Code == Code.Newobj || called.ReturnType.MetadataType != MetadataType.Void)
                    {
                        stack.Push([new(name, 0)]);
                    }
                    break;
                case Code.Ret:
                    // In a void method the stack is empty here, and Pop supplies an empty set.
                    Flow(self, Pop());
                    break;
                default:
                    Pass(step.OpCode, Pop, stack);
                    break;
            }
            foreach (Instruction target in Targets(step))
            {
                // Taken after the step has removed its own operands, such as the condition of a
                // branch, since the target sees the stack without them.
                HashSet<Value>[] carried = [.. stack.Reverse()];
                jumps[target] = jumps.TryGetValue(target, out HashSet<Value>[]? others) && others.Length == carried.Length
                    ? [.. carried.Zip(others, static (one, other) => new HashSet<Value>([.. one, .. other]))]
                    : carried;
            }
        }

        HashSet<Value> Pop() => stack.TryPop(out HashSet<Value>? top) ? top : [];

        void Load(int variable) => stack.Push(held.GetValueOrDefault(variable) ?? [new($"{self}:{variable}", 0)]);

        void Store(int variable)
        {
            held[variable] = Pop();
            Flow($"{self}:{variable}", held[variable]);
        }
    }

    /// <summary>Any other instruction: its result is no constant.</summary>
    private static void Pass(OpCode code, Func<HashSet<Value>> pop, Stack<HashSet<Value>> stack)
    {
        // Behaviours that aren't listed take two, as in a subtraction. PopAll is counted before
        // the loop, because popping changes the count.
        int taken = code.StackBehaviourPop switch
        {
            StackBehaviour.Pop0 => 0,
            StackBehaviour.Pop1 or StackBehaviour.Popi or StackBehaviour.Popref => 1,
            StackBehaviour.PopAll => stack.Count,
            StackBehaviour.Popi_popi_popi or >= StackBehaviour.Popref_popi_popi and <= StackBehaviour.Popref_popi_popref => 3,
            _ => 2,
        };
        for (int i = 0; i < taken; i++)
        {
            pop();
        }
        // One empty set is enough: dup, which leaves two values, is handled in Follow.
        if (code.StackBehaviourPush != StackBehaviour.Push0)
        {
            stack.Push([]);
        }
    }
}
